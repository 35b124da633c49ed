namespace VEM.Story;

/// <summary>The row of an episode, in the lists and in the popups about one episode.</summary>
[FromTemplate]
public sealed class StoryDetailSubListItem : ListItemViewBase<StoryDetailModel>
{
    VEMTextLabel storyNumText = null!;
    VEMTextLabel storyText = null!;
    SceneObject faceRoot = null!;
    SpriteView CharaIcon = null!;
    SceneObject isNew = null!;
    SceneObject isBattle = null!;
    SceneObject isR = null!;
    SceneObject rewardRoot = null!;
    VEMTextLabel rewardItemCount = null!;
    SceneObject lockPanel = null!;
    SceneObject lockIcon = null!;
    VEMTextLabel lockText = null!;

    /// <summary>Shows a locked episode as it will look after it has been unlocked.</summary>
    public void HideLock()
    {
        lockPanel.SetActive(false);
        lockIcon.SetActive(false);
    }

    protected override void Draw(StoryDetailModel episode)
    {
        storyNumText.SetText(episode.NumberText);
        storyText.SetText(episode.ScenarioName);
        isNew.SetActive(episode.IsNew);
        isBattle.SetActive(episode.IsBattle);
        isR.SetActive(episode.IsR);
        rewardRoot.SetActive(episode.RewardItemCount > 0);
        rewardItemCount.SetText($"×{episode.RewardItemCount}");
        lockPanel.SetActive(!episode.IsUnlock);
        lockIcon.SetActive(episode.CostItem is not null);
        lockText.SetText($"{episode.CostItem?.item_name}で解放可能");
        faceRoot.SetActive(episode.UnitIconPath != "");
        if (episode.UnitIconPath != "")
            CharaIcon.UpdateRender(episode.UnitIconPath).Forget();
    }
}
