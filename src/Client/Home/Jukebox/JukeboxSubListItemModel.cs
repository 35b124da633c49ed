namespace VEM.Home;

public sealed class JukeboxSubListItemModel(int index, JukeboxMusicModel music) : PlainListItemModel(index)
{
    public JukeboxMusicModel MusicModel => music;
    public override int Type => (int)JukeboxListButtonType.Play;
}
