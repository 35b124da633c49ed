namespace VEM.Profile;

public sealed class ProfileTopModel : IModel
{
    public ProfileDataModel ProfileDataModel { get; set; } = new(new ProfileDataEntity());
}
