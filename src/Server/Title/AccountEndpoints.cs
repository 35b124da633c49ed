using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Deletes an account.</summary>
sealed class AccountEndpoints : IEndpoints
{
    public void Add(EndpointTable table) => table.On<AccountDeleteRequest, AccountDeleteEntity>(ApiName.AccountDelete, Delete);

    /// <summary>The account is identified by the sign-in, not by the id in the request.</summary>
    static AccountDeleteEntity Delete(Call call, AccountDeleteRequest request)
    {
        call.World.Accounts.Delete(call.Player);
        call.SignOut();
        return new() { native_user_id = Guid.NewGuid().ToString("N") };
    }
}
