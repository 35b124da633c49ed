namespace VEM.Network.Domain;

public class ProfilePlayerNameCheckRequest : IRequest<ProfilePlayerNameCheckRepository>
{
    public string user_name = "";
}

public class ProfilePlayerNameCheckRepository : IResult
{
    public ProfilePlayerNameCheckEntity result = new();
}

public class ProfilePlayerNameCheckEntity
{
    public int is_success;
}

public class ProfilePlayerNameChangeRequest : IRequest<ProfilePlayerNameChangeRepository>
{
    public string user_name = "";

    /// <summary>The result of the platform's check of the name.</summary>
    public int text_id;
}

public class ProfilePlayerNameChangeRepository : IResult
{
    public ProfilePlayerNameChangeEntity result = new();
}

public class ProfilePlayerNameChangeEntity
{
    public string user_name = "";
}
