namespace VEM.Story;

/// <param name="EndAction">Called when the movie has ended, or the player has skipped it.</param>
public sealed record OpeningMovieModel(Action EndAction);

public sealed class OpeningMoviePresenter : IDisposable
{
    /// <returns>Whether there is a movie to start.</returns>
    public Task<bool> Initialize(SceneObject parent, OpeningMovieModel model) => Task.FromResult(false);

    public void MovieStart() { }

    public void Dispose() { }
}
