namespace VEM.Network.Domain;

[Endpoint(ApiName.ProfileNameCheck)]
public class ProfilePlayerNameCheckRequest : IRequest<ProfilePlayerNameCheckRepository>
{
    public string user_name = "";
}

[Endpoint(ApiName.ProfileNameCheck)]
public class ProfilePlayerNameCheckRepository : IResult
{
    public ProfilePlayerNameCheckEntity result = new();
}

public class ProfilePlayerNameCheckEntity
{
    public int is_success;
}

[Endpoint(ApiName.ProfileNameChange)]
public class ProfilePlayerNameChangeRequest : IRequest<ProfilePlayerNameChangeRepository>
{
    public string user_name = "";

    /// <summary>What the platform's text inspection returned for the name.</summary>
    public int text_id;
}

[Endpoint(ApiName.ProfileNameChange)]
public class ProfilePlayerNameChangeRepository : IResult
{
    public ProfilePlayerNameChangeEntity result = new();
}

public class ProfilePlayerNameChangeEntity
{
    public string user_name = "";
}
