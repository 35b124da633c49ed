namespace VEM.SceneManagement;

interface ISubScreenHost : IDisposable
{
    /// <summary>The sub-screen that is being visited. Null while sub-screens change.</summary>
    PresenterBase? Current { get; }
}
