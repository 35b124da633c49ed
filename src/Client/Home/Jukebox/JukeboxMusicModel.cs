namespace VEM.Home;

public sealed class JukeboxMusicModel(JukeboxMusicEntity music)
{
    public int MusicId => music.music_id;
    public JukeboxMusicType MusicType => (JukeboxMusicType)(music.music_type - 1);

    /// <summary>The name by which the sound manager loads the piece.</summary>
    public string MusicFileName => music.music_file_name;
    public string MusicName => music.music_name;
    public string Credit => $"{music.credit_1}\n{music.credit_2}\n{music.credit_3}";

    /// <summary>Whether the piece is chosen as the home screen's music.</summary>
    public bool IsRequest { get; set; } = music.is_setting.IsSet();
    public bool IsPlay { get; set; } = music.is_setting.IsSet();
}
