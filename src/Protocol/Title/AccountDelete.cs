namespace VEM.Network.Domain;

public class AccountDeleteRequest : IRequest<AccountDeleteRepository>
{
    public string native_user_id = "";
}

public class AccountDeleteRepository : IResult
{
    public AccountDeleteEntity result = new();
}

public class AccountDeleteEntity
{
    /// <summary>The id that the device keeps from now on.</summary>
    public string native_user_id = "";
}
