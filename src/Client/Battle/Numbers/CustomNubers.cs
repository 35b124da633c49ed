namespace VEM.Battle;

/// <summary>A centred number made of pictures. Its digits pop up one after the other.</summary>
public sealed class CustomNubers : Component
{
    const long Cap = 9_999_999_999;
    const float DigitDelay = 1 / 32f;

    /// <summary>
    /// The scale of a digit while it pops up. It doesn't start at 0, so that the number can be read from the first frame on.
    /// </summary>
    static readonly Curve spring = Curve.Parse("0:1.15 0.05:1.55:OutQuad 0.2:1:OutBack");

    [FromTemplate]
    Template digitTemplate = null!;

    [FromTemplate]
    float step = 0;

    readonly List<Image> digits = [];
    int count;
    float time;

    public long Value { get; private set; }

    public void Play(long value, SKColor color)
    {
        Value = Math.Clamp(value, 0, Cap);
        string text = $"{Value}";
        (count, time) = (text.Length, 0);
        while (digits.Count < count)
            digits.Add(digitTemplate.Instantiate<Image>(Object));
        for (int i = 0; i < digits.Count; i++)
        {
            digits[i].Object.SetActive(i < count);
            if (i >= count)
                continue;
            (digits[i].Part, digits[i].Color) = (new Box(new Vector2((text[i] - '0') / 10f, 0), new Vector2(0.1f, 1)), color);
            digits[i].Place.AnchoredPosition = new Vector2(step * (i - (count - 1) / 2f), 0);
        }
    }

    protected override void LateUpdate()
    {
        if (time > spring.Length + count * DigitDelay + 0.1f)
            return;
        time += Clock.Delta;
        for (int i = 0; i < count; i++)
            digits[i].Place.LocalScale = new Vector3(new Vector2(spring.At(time - i * DigitDelay)), 1);
    }
}
