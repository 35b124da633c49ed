namespace VEM.Quest;

/// <summary>What the screens of the towers share.</summary>
public static class Towers
{
    const int FirstExtraStage = 700_000_000;
    const int StagesPerTower = 100_000;

    /// <summary>The normal and the extra tower go by score, and take no challenges.</summary>
    public static bool HasRanks(this eFinisGateType tower) => tower is eFinisGateType.Normal or eFinisGateType.Extra;

    public static TextType Title(this eFinisGateType tower) => TextType.FINIS_NORMAL + (tower - eFinisGateType.Normal);

    /// <summary>The tower that was chosen; after a battle only its stage tells it.</summary>
    public static eFinisGateType ChosenTower(this QuestRootModel root) =>
        Enum.IsDefined(root.FinisTowerType) ? root.FinisTowerType
        : root.StageId >= FirstExtraStage ? eFinisGateType.Extra
        : (eFinisGateType)(root.StageId / StagesPerTower) is var tower && Enum.IsDefined(tower) ? tower
        : eFinisGateType.Normal;

    /// <summary>Gives a tower's screen its background and its shell, without the quest scene's guide.</summary>
    public static Task EnterTowers(this QuestRootModel root, TextType title)
    {
        root.UseChara.Value = root.UseCampaignBtn.Value = false;
        UserEntity user = RepositoryClient.Envelope!.user_data;
        HeaderController.InjectData(user, useBackBtn: true, title, useHeaderElements: true, isHelpButton: true);
        FooterController.InjectData(user, FooterBtnType.Quest);
        return QuestScenery.Tower.Show();
    }

    /// <summary>The tower's own music, where it has any.</summary>
    public static Task PlayMusic(FinisQuestStageListResultEntity tower) =>
        ScreenMusic.Play(tower.bgm_id?.Contains("BGM") == true ? tower.bgm_id : QuestRootPresenter.Music);

    /// <summary>Shows the signs of a floor's first field effects.</summary>
    /// <returns>Whether it has any.</returns>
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

    /// <summary>Equipment shows its level in the place of a count.</summary>
    public static void ShowPrize(this CommonIconView icon, RewardDetailEntity prize, int id = 0)
    {
        var reward = RewardDetail.Of(prize);
        icon.UpdateReward(reward, id).Forget();
        icon.UpdateCountText(prize.reward_type, $"{reward.EquipData?.lv ?? reward.Count}");
    }
}
