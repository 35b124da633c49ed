namespace VEM.SceneManagement;

/// <summary>The view of a sub-screen. It is built when it is first needed, and kept for as long as its host is.</summary>
public interface IBaseSubView : IView
{
    /// <summary>Once, before its first presenter is made.</summary>
    void Initialize();

    /// <summary>After each set-up; the task ends when the view stands.</summary>
    Task Show();

    /// <summary>Before another view takes its place.</summary>
    Task Hide();
}
