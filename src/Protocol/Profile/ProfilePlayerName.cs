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

    /// <summary>The result of the platform's check of the name.</summary>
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
