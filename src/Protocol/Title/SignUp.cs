namespace VEM.Network.Domain;

[Endpoint(ApiName.SignUp)]
public class SignupRepository : IResult
{
    public SignupEntity result = new();
}

public class SignupEntity
{
    /// <summary>How far the player's tutorial has come.</summary>
    public int tutorial_id;
    public int is_agree_to_terms;
}
