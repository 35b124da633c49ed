namespace VEM.Novel;

/// <summary>A number that changes smoothly towards a target. A new target continues from the current value.</summary>
struct Glide(float value)
{
    float from = value;
    float seconds;
    float passed;

    public float Aim { get; private set; } = value;
    public readonly bool IsMoving => passed < seconds;
    public readonly float Value => IsMoving ? float.Lerp(from, Aim, Easing.At(Ease.OutQuad, passed / seconds)) : Aim;

    public void To(float aim, float time)
    {
        from = Value;
        Aim = aim;
        seconds = time;
        passed = 0;
    }

    public float Advance()
    {
        passed += Clock.Delta;
        return Value;
    }
}
