namespace VEM.Core;

public sealed class SaveManager : Component
{
    public enum Key
    {
        Config_Quality,
    }
}
