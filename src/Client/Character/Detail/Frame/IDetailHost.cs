namespace VEM.Character;

/// <summary>A scene that shows the details of the player's own characters and sisters as sub-screens.</summary>
public interface IDetailHost : ICharaSelectable
{
    void OpenPage(CharaDetailTabType tab);

    /// <summary>Returns to the sub-screen from which the detail screen was opened.</summary>
    void LeaveDetail();

    /// <summary>
    /// Creates the history entry that leads from another screen back to the detail screen: to the same character or sister, the same tab,
    /// and the same state of the scene.
    /// </summary>
    /// <param name="detail">The presenter of the detail screen.</param>
    HistoryModel WayBackToDetail(ActionPresenter detail);
}
