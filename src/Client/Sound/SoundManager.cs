namespace VEM.Sound;

public sealed class SoundManager : SingletonComponent<SoundManager>
{
    public void PlaySe(string name) { }

    public void PlaySe(int id) { }
}
