namespace VEM.Profile;

/// <summary>The model of a scene that shows the character whom a player lends, as a sub-screen.</summary>
public interface IRentalHost : IPreviewHost
{
    void ShowRentalChara(string openId);
}
