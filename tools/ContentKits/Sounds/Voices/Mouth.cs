/*
 * Gives the resonances of a letter in hertz and blends two sets of them, which lets Throat glide
 * between sounds before it scales them to the speaker.
 */
namespace VEM.ContentBuilding.Sounds;

/// <summary>The resonances of the mouth (formants) for each sound, for an average woman.</summary>
readonly record struct Mouth(double First, double Second, double Third)
{
    /// <summary>
    /// Letters without their own entry, such as m, h and p, share the last one.
    /// </summary>
    public static Mouth Of(char sound) =>
        sound switch
        {
            'a' => new(820, 1350, 2800),
            'i' or 'y' => new(340, 2600, 3250),
            'u' or 'w' => new(390, 1250, 2650),
            'e' => new(560, 2150, 2900),
            'o' => new(520, 920, 2750),
            'r' => new(420, 1500, 2100),
            't' or 'd' or 's' or 'n' => new(330, 1750, 2700),
            'k' or 'g' => new(330, 2000, 2500),
            _ => new(300, 1050, 2400),
        };

    /// <summary>
    /// A part of 0 gives this mouth, 1 the other.
    /// </summary>
    public Mouth Toward(Mouth other, double part) =>
        new(First + part * (other.First - First), Second + part * (other.Second - Second), Third + part * (other.Third - Third));
}
