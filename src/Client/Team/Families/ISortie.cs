namespace VEM.Team;

/// <summary>The part of the sortie screen that a <see cref="QuestFamily"/> can read and control.</summary>
public interface ISortie
{
    /// <summary>The team that is shown.</summary>
    TeamModel Team { get; }
    TeamTopView View { get; }

    /// <summary>Updates the cost, and the start and skip buttons.</summary>
    void Redraw();

    /// <summary>Fetches a stage and shows it. This also reloads the stage that is already shown.</summary>
    Task ShowStage(StageChoice stage);

    /// <summary>Shows a team that the server has just saved and returned.</summary>
    Task ShowTeam(TeamListItemEntity saved);

    /// <summary>Opens another screen and ends the running action.</summary>
    Task Leave(PresenterModel next, HistoryModel? back);

    /// <summary>
    /// Loads a panel that only this kind of quest has. It replaces the stage's conditions and rewards until the player leaves the screen.
    /// </summary>
    Task<T> LoadPanel<T>(string template)
        where T : Component;
}
