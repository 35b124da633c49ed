namespace VEM.Home;

/// <param name="index">Its place in the list.</param>
public sealed class JukeboxSubListItemModel(int index, JukeboxMusicModel music) : IListItemModel
{
    readonly ReactiveProperty<int> id = new(index);

    public JukeboxMusicModel MusicModel => music;
    public ReadOnlyReactiveProperty<int> Id => id;
    public int Type => (int)JukeboxListButtonType.Play;

    public int GetIdValue() => id.Value;

    public void Dispose() => id.Dispose();
}
