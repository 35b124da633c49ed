namespace VEM.Quest;

/// <summary>What the screens of the towers have in common.</summary>
public static class Towers
{
    const int FirstExtraStage = 700_000_000;
    const int StagesPerTower = 100_000;

    /// <summary>
    /// Returns whether a tower's floors have ranks, which depend on the score. Such towers don't limit the number of challenges.
    /// </summary>
    public static bool HasRanks(this eFinisGateType tower) => tower is eFinisGateType.Normal or eFinisGateType.Extra;

    public static TextType Title(this eFinisGateType tower) => TextType.FINIS_NORMAL + (tower - eFinisGateType.Normal);

    /// <summary>Returns the tower that was chosen. After a battle it is only known from the stage.</summary>
    public static eFinisGateType ChosenTower(this QuestRootModel root) =>
        Enum.IsDefined(root.FinisTowerType) ? root.FinisTowerType
        : root.StageId >= FirstExtraStage ? eFinisGateType.Extra
        : (eFinisGateType)(root.StageId / StagesPerTower) is var tower && Enum.IsDefined(tower) ? tower
        : eFinisGateType.Normal;

    /// <summary>Sets the background, the header and the footer for a tower's screen, and hides the guide.</summary>
    public static Task EnterTowers(this QuestRootModel root, TextType title)
    {
        root.UseChara.Value = root.UseCampaignBtn.Value = false;
        UserEntity user = RepositoryClient.Envelope!.user_data;
        HeaderController.InjectData(user, useBackBtn: true, title, useHeaderElements: true, isHelpButton: true);
        FooterController.InjectData(user, FooterBtnType.Quest);
        return QuestScenery.Tower.Show();
    }

    /// <summary>Plays the tower's own music, or the usual one if it has none.</summary>
    public static Task PlayMusic(FinisQuestStageListResultEntity tower) =>
        ScreenMusic.Play(tower.bgm_id?.Contains("BGM") == true ? tower.bgm_id : QuestRootPresenter.Music);

    /// <summary>Shows the icons of a floor's field effects, as far as there is room for them.</summary>
    /// <returns>Whether the floor has any.</returns>
    public static bool ShowEffects(this FieldEffectIconView[] icons, FinisQuestStageListEntity floor)
    {
        FieldEffectListEntity[] effects = [.. (floor.stage_field_effect_list ?? []).SelectMany(wave => wave.field_effect_list ?? [])];
        foreach (var (place, icon) in icons.Index())
        {
            icon.Object.SetActive(place < effects.Length);
            if (place < effects.Length)
                icon.LoadIcon(effects[place].icon_id).Forget();
        }
        return effects.Length > 0;
    }

    /// <summary>Shows a reward. Equipment shows its level instead of a count.</summary>
    public static void ShowPrize(this CommonIconView icon, RewardDetailEntity prize, int id = 0)
    {
        var reward = RewardDetail.Of(prize);
        icon.UpdateReward(reward, id).Forget();
        icon.UpdateCountText(prize.reward_type, $"{reward.EquipData?.lv ?? reward.Count}");
    }
}
