namespace VEM.Quest;

/// <summary>The field effects on the team beside those on the enemies, in their own popup and in the battle's menu.</summary>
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
