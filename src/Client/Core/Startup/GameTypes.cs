/*
 * Defines ratings, whose names become asset paths, platforms, and texture qualities, cast from the
 * saved setting.
 */
namespace VEM.Core;

public enum GameRatingType
{
    general = 0,
    adult = 1,
}

public enum PlatformType
{
    none = 0,
    portalA = 1,
    kav = 2,
    portalB = 3,
    portalC = 4,
    storeA = 5,
    storeB = 6,
}

public enum TextureQualityType
{
    LowQuality = 0,
    HighQuality = 1,
}
