namespace VEM.Development;

/// <summary>Asks the server for every character.</summary>
public static class DebugGrantAllUnit
{
    public static async Task SendGrantAllUnit()
    {
        await LoadingController.Show(new LoadingModel(LoadingType.Simple));
        await RepositoryClient.Get<GrantAllUnit.Request, GrantAllUnit.Repository>(ApiName.GrantAllUnit, new GrantAllUnit.Request());
        await LoadingController.Hide();
    }
}
