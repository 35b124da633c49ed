namespace VEM.Team;

/// <summary>What a <see cref="QuestFamily"/> may see of the sortie screen, and have it do.</summary>
public interface ISortie
{
    /// <summary>The team that is shown.</summary>
    TeamModel Team { get; }
    TeamTopView View { get; }

    /// <summary>Decides anew whether the team can start and skip, and shows the cost.</summary>
    void Redraw();

    /// <summary>Fetches and shows a stage, also the shown one again.</summary>
    Task ShowStage(StageChoice stage);

    /// <summary>Shows a team as the server has just saved it.</summary>
    Task ShowTeam(TeamListItemEntity saved);

    /// <summary>Leaves for another screen; the running action ends.</summary>
    Task Leave(PresenterModel next, HistoryModel? back);

    /// <summary>A family's own panel, which takes the place of the stage's conditions and rewards until the visit ends.</summary>
    Task<T> LoadPanel<T>(string template)
        where T : Component;
}
