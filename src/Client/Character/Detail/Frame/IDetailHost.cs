namespace VEM.Character;

/// <summary>A scene that shows the details of the player's own characters and sisters as sub-screens.</summary>
public interface IDetailHost : ICharaSelectable
{
    void OpenPage(CharaDetailTabType tab);

    /// <summary>Returns to the sub-screen from which the detail screen was opened.</summary>
    void LeaveDetail();
}
