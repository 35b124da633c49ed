namespace VEM.Network.Domain;

public class ProfileCommentCheckRequest : IRequest<ProfileCommentCheckRepository>
{
    public string comment = "";
}

public class ProfileCommentCheckRepository : IResult
{
    public ProfileCommentCheckEntity result = new();
}

public class ProfileCommentCheckEntity
{
    public int is_success;
}

public class ProfileCommentChangeRequest : IRequest<ProfileCommentChangeRepository>
{
    public string comment = "";

    /// <summary>The result of the platform's check of the comment.</summary>
    public int text_id;
}

public class ProfileCommentChangeRepository : IResult
{
    public ProfileCommentChangeEntity result = new();
}

public class ProfileCommentChangeEntity
{
    public string comment = "";
}
