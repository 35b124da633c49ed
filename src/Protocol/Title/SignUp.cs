namespace VEM.Network.Domain;

public class SignupRepository : IResult
{
    public SignupEntity result = new();
}

public class SignupEntity
{
    /// <summary>The player's progress in the tutorial.</summary>
    public int tutorial_id;
    public int is_agree_to_terms;
}
