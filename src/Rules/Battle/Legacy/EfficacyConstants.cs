namespace VEM.Rules.Battle.Legacy;

/// <summary>How long an efficacy lasts.</summary>
public static class EfficacyConstants
{
    public enum LifeCycleType
    {
        None,
        Turn,
        Section,
    }
}
