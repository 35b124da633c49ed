namespace VEM.Network.Domain;

public class ProfileSettingBirthdayRequest : IRequest<ProfileSettingBirthdayRepository>
{
    public int month;
    public int day;
}

public class ProfileSettingBirthdayRepository : IResult
{
    public ProfileSettingBirthdayEntity result = new();
}

public class ProfileSettingBirthdayEntity
{
    /// <summary>In the format in which it is shown.</summary>
    public string birthday = "";
}
