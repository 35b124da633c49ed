using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The end of an account.</summary>
sealed class AccountEndpoints : IEndpoints
{
    public void Add(EndpointTable table) => table.On<AccountDeleteRequest, AccountDeleteRepository>(ApiName.AccountDelete, Delete);

    /// <summary>Whose account it is says the sign-in alone, not the id that the device has sent.</summary>
    static AccountDeleteRepository Delete(Call call, AccountDeleteRequest request)
    {
        call.World.Accounts.Delete(call.Player);
        call.SignOut();
        return new AccountDeleteRepository { result = { native_user_id = Guid.NewGuid().ToString("N") } };
    }
}
