namespace VEM.SceneManagement;

/// <summary>The view of a sub-screen. It is built when it is first needed, and kept for as long as its host is.</summary>
public interface IBaseSubView : IView
{
    /// <summary>Called once, before its first presenter is created.</summary>
    void Initialize();

    /// <summary>Called after each <c>Setup</c>. The task ends when the view is in place.</summary>
    Task Show();

    /// <summary>Called before another view replaces it.</summary>
    Task Hide();
}
