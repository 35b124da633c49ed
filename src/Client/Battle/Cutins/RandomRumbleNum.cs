namespace VEM.Battle;

/// <summary>A number whose digits change at random until the timeline stops them.</summary>
[FromTemplate]
public sealed class RandomRumbleNum : Component
{
    Label countText = null!;

    int attackValue;
    bool isStop;

    public void SetAttackValueText(int attack) => attackValue = attack;

    public void Settle()
    {
        isStop = true;
        countText.Text = $"{attackValue}";
    }

    protected override void Update()
    {
        // Don't use the fight's random numbers here: the display must not change the outcome.
        if (!isStop && Clock.Delta > 0)
            countText.Text = $"{Chance.Random.Next(12345, 67890)}";
    }
}
