namespace VEM.SceneManagement;

interface ISubScreenHost : IDisposable
{
    /// <summary>The sub-screen that is being visited; none between two.</summary>
    PresenterBase? Current { get; }
}
