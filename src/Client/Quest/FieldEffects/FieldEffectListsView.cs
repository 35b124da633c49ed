namespace VEM.Quest;

/// <summary>Two lists of field effects: on the team and on the enemies. They are shown in a popup and in the battle's menu.</summary>
[FromTemplate]
public sealed class FieldEffectListsView : Component
{
    ListView allyListView = null!;
    ListView enemyListView = null!;
    SceneObject noAllyEffect = null!;
    SceneObject noEnemyEffect = null!;

    public ListView[] Lists => [allyListView, enemyListView];

    public void UpdateView(PopupFieldEffectModel model)
    {
        allyListView.Initialize(model.AllyListModel);
        enemyListView.Initialize(model.EnemyListModel);
        noAllyEffect.SetActive(model.AllyListModel.ListItems.Count == 0);
        noEnemyEffect.SetActive(model.EnemyListModel.ListItems.Count == 0);
    }
}
