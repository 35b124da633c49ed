namespace VEM.SceneManagement;

/// <summary>The view of a sub-screen. It is created when it is first needed, and kept until the player leaves the whole screen.</summary>
public interface IBaseSubView : IView
{
    /// <summary>Prepares the view. Called once, before the first presenter is created.</summary>
    void Initialize();

    /// <summary>Shows the view. Called after each <c>Setup</c>. The task ends when the view is in place.</summary>
    Task Show();

    /// <summary>Hides the view. Called before another view replaces it.</summary>
    Task Hide();
}
