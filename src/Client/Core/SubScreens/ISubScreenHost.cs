namespace VEM.SceneManagement;

interface ISubScreenHost : IDisposable
{
    /// <summary>The presenter of the sub-screen that is shown or being opened. Null while sub-screens change.</summary>
    PresenterBase? Current { get; }
}
