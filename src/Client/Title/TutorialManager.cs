namespace VEM.Title;

public sealed class TutorialManager : SingletonComponent<TutorialManager>
{
    public bool IniInitialize() => true;
}
