namespace VEM.Profile;

/// <summary>The model of a scene that can show the character whom a player lends, in a sub-screen.</summary>
public interface IRentalHost : IPreviewHost
{
    void ShowRentalChara(string openId);
}
