namespace VEM.Title;

public sealed class KavGamesStoreSdkManager : SingletonComponent<KavGamesStoreSdkManager>
{
    public void Initialize() { }
}
