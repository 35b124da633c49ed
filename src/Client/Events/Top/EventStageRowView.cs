namespace VEM.Events;

/// <summary>The row of an event's stage: its boss in its own place, the best score, and what still keeps it closed.</summary>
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
