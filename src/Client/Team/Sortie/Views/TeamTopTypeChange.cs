using static VEM.Team.SortiePart;

namespace VEM.Team;

/// <summary>Shows the parts of the sortie screen that a layout has, and hides the others.</summary>
public sealed class TeamTopTypeChange(SceneObject root)
{
    static readonly SortiePart[] always = [Members, Power];
    static readonly SortiePart[] quest = [SortiePart.Stage, Tabs, RecommendedPower];

    static readonly Dictionary<eTeamScreenType, SortiePart[]> layouts = new()
    {
        [eTeamScreenType.Chara] = [Tabs, Copy, AutoSale, MenuButtons, CostArea],
        [eTeamScreenType.NormalQuest] = [.. quest, SkipItem, AutoSale, NormalRow, StaminaCost, Conditions, StageArrows, CostArea],
        [eTeamScreenType.NormalFinis] = [.. quest, SkipItem, AutoSale, NormalRow, StaminaCost, CostArea],
        [eTeamScreenType.AttrFinis] = [.. quest, SkipItem, AutoSale, NormalRow, CountCost, Conditions, CostArea],
        [eTeamScreenType.Story] = [SortiePart.Stage, StoryTeam, RecommendedPower, NormalRow, StaminaCost, CostArea],
        [eTeamScreenType.StoryEvent] =
        [
            .. quest,
            SpecialAttack,
            SkipItem,
            AutoSale,
            NormalRow,
            EventRow,
            StaminaCost,
            Conditions,
            StageArrows,
            CostArea,
        ],
        [eTeamScreenType.SubjugationEvent] = [.. quest, SpecialAttack, Boost, EventRow, StaminaCost, CostArea],
        [eTeamScreenType.PvpEvent] = [.. quest, SpecialAttack, Boost, EventRow, StaminaCost, CostArea],
        [eTeamScreenType.Camp] = [.. quest, CampRow, BossUnlock, MockBattle, CostArea, ClearTeam],
        [eTeamScreenType.Patrol] = [.. quest, SkipItem, AutoSale, NormalRow, CountCost, Conditions, StageArrows, CostArea],
        [eTeamScreenType.ThemeEvent] = [.. quest, NormalRow, StaminaCost, EffectChara, EffectBonus, CostArea],
        [eTeamScreenType.WorldRaid] = [.. quest, SpecialAttack, CampRow, BossUnlock, MockBattle, RaidSkip],
        [eTeamScreenType.SoloRaidEvent] = [SortiePart.Stage, RecommendedPower, CampRow, CostArea, RaidPanel, ClearTeam, Retire, Ranking],
        [eTeamScreenType.ChallengeQuest] = [.. quest, NormalRow, StaminaCost, Conditions, StageArrows, CostArea, ChallengeItem],
        [eTeamScreenType.EnchantQuest] = [.. quest, CampRow],
        [eTeamScreenType.ChallengeBossRush] = [.. quest, SkipItem, AutoSale, NormalRow, CampRow, StaminaCost, StageArrows],
        [eTeamScreenType.ChallengeSubjugationEvent] = [.. quest, SkipItem, NormalRow, CampRow, StaminaCost],
        [eTeamScreenType.ChallengeThemeEvent] = [.. quest, NormalRow, StaminaCost, EffectChara, EffectBonus],
        [eTeamScreenType.StampedeEvent] = [.. quest, SkipItem, EventRow, CampRow, StaminaCost, Conditions, StageArrows, CostArea],
    };

    readonly ILookup<SortiePart, SceneObject> parts = root.GetAllInChildren<SortiePartMark>()
        .ToLookup(mark => mark.Part, mark => mark.Object);

    public void UpdateObjectShow(eTeamScreenType type)
    {
        foreach (SortiePart part in Enum.GetValues<SortiePart>())
            Show(part, always.Contains(part) || layouts[type].Contains(part));
    }

    public void UpdateStateButton(TeamTopLowerButtonType row)
    {
        Show(NormalRow, row == TeamTopLowerButtonType.Nomal);
        Show(EventRow, row == TeamTopLowerButtonType.Event);
        Show(CampRow, row == TeamTopLowerButtonType.Camp);
    }

    /// <summary>Shows or hides a part, for a kind of quest that differs from its layout.</summary>
    public void Show(SortiePart part, bool isShown = true)
    {
        foreach (SceneObject each in parts[part])
            each.SetActive(isShown);
    }
}
