namespace VEM.Missions;

/// <summary>The kinds of trophy details.</summary>
public enum PopupTrophyDetailEventType
{
    /// <summary>The score of one battle, with its parts and the teams.</summary>
    None = 0,

    /// <summary>The stars and floors of a tower.</summary>
    Finis = 1,

    /// <summary>The score and the ranking in a solo raid, with the teams and parts of the score for each round.</summary>
    SoloRaid = 2,
}

/// <summary>The trophies of an event, and how the player has won the best one.</summary>
public sealed class PopupTrophyDetailModel : PopupModel
{
    const float TabFontSize = 14;

    public PopupTrophyDetailModel(TrophyEventDataModel trophies, TrophyDetailEntity detail)
        : base(PopupLayer.First, PopupButtons.Cross, autoHide: true)
    {
        (TrophyEventDataModel, Detail) = (trophies, detail);
        if (detail.battle_detail_list.Length > 0)
            TabModel.SetTabsValue([
                .. detail.battle_detail_list.Select(
                    (_, id) => new TabItemModel(id, isUnlocked: true, selected: id == 0, $"ROUND{id + 1:00}", TabFontSize, "")
                ),
            ]);
    }

    public TrophyEventDataModel TrophyEventDataModel { get; }
    public TrophyDetailEntity Detail { get; }

    /// <summary>The tabs, one for each round.</summary>
    public TabModel TabModel { get; } = new();

    public PopupTrophyDetailEventType EventType =>
        (QuestEventType)Detail.quest_type switch
        {
            QuestEventType.ExtraFinis => PopupTrophyDetailEventType.Finis,
            QuestEventType.SoloRaidEvent => PopupTrophyDetailEventType.SoloRaid,
            _ => PopupTrophyDetailEventType.None,
        };

    /// <summary>The teams that have cleared the selected round.</summary>
    public ListModel TeamList =>
        ListModel.OfClickable(Round.clear_team_list.Select((team, position) => new PopupTrophyTeamListItemModel(position, team)));

    /// <summary>The parts of the score in the selected round.</summary>
    public ListModel ScoreList => ListModel.OfClickable(Round.score_detail.Select(line => new PopupTrophyScoreListItemModel(line)));

    TrophyBattleDetailEntity Round => Detail.battle_detail_list.ElementAtOrDefault(TabModel.GetSelectedTabValue()) ?? new();
}
