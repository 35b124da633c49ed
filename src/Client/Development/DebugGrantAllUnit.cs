namespace VEM.Development;

/// <summary>Asks the server to give the player every character.</summary>
public static class DebugGrantAllUnit
{
    public static async Task SendGrantAllUnit()
    {
        await LoadingController.Show(new LoadingModel(LoadingType.Simple));
        await RepositoryClient.Get<GrantAllUnit.Request, GrantAllUnit.Repository>(ApiName.GrantAllUnit, new GrantAllUnit.Request());
        await LoadingController.Hide();
    }
}
