namespace VEM.Events;

/// <summary>
/// The base class for the rows of events' stages: the boss with its scenery, the best score, and the condition while the stage is locked.
/// </summary>
[FromTemplate]
public abstract class EventStageRowView<TModel> : ListItemViewBase<TModel>
    where TModel : class, IListItemModel
{
    SpriteView stagePanelSprite = null!;
    SpriteView bossSprite = null!;
    VEMTextLabel bossName = null!;
    SceneObject lockIcon = null!;
    VEMTextLabel lockCondition = null!;
    VEMTextLabel highestScoreText = null!;

    protected void ShowLock(bool isOpen, string condition)
    {
        lockIcon.SetActive(!isOpen);
        lockCondition.SetText(condition);
    }

    protected void ShowBoss(string name, string picture, string place, int highestScore)
    {
        bossName.SetText(name);
        highestScoreText.SetText($"{highestScore}");
        stagePanelSprite.UpdateRender(place).Forget();
        bossSprite.UpdateRender(picture).Forget();
    }
}
