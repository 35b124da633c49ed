namespace VEM.Header;

// The countdown of the stamina. It runs in the view, because stamina also recovers between two answers of the server.
public partial class HeaderElementView
{
    /// <summary>The digits of the time until the stamina is full: seconds, minutes and hours. The last digit of each comes first.</summary>
    [FromTemplate(Optional = true)]
    VEMTextLabel[] staminaTimes = [];

    // Not a `float`: with many hours left, subtracting the short time of a frame would be inaccurate.
    double m_AllRecoveryTime;
    double m_NextRecoveryTime;
    float m_RecoveryInterval;
    Action? m_UpdateStaminaCallback;

    // The values that the digits show now; -1 for none.
    int Second = -1;
    int Minute = -1;
    int Hour = -1;

    /// <summary>Whether the digits must still be set to zero when the countdown has ended.</summary>
    bool isUpdateRecavery = true;

    public void UpdateAllRecoveryTime(int time) => m_AllRecoveryTime = time;

    public void UpdateNextRecoveryTime(int time) => m_NextRecoveryTime = time;

    public void UpdateRecoveryInterval(int time) => m_RecoveryInterval = time;

    /// <param name="callback">Called for each recovered point of stamina.</param>
    public void SetStaminaUpdateCallback(Action callback) => m_UpdateStaminaCallback = callback;

    protected override void Update()
    {
        CountToFull();
        CountToNext();
    }

    void CountToFull()
    {
        if (m_AllRecoveryTime > 0 && staminaTimes.Length > 0)
        {
            int left = (int)m_AllRecoveryTime;
            Write(ref Hour, left / 3600, 4);
            Write(ref Minute, left / 60 % 60, 2);
            Write(ref Second, left % 60, 0);
            m_AllRecoveryTime = Math.Max(0, m_AllRecoveryTime - Clock.Passed);
            isUpdateRecavery = true;
        }
        else if (isUpdateRecavery)
        {
            foreach (VEMTextLabel digit in staminaTimes)
                digit.SetText("0");
            Hour = Minute = Second = -1;
            isUpdateRecavery = false;
        }
    }

    /// <summary>Writes the two digits of a value, but only if it has changed.</summary>
    void Write(ref int shown, int value, int firstDigit)
    {
        if (shown == value)
            return;
        shown = value;
        staminaTimes[firstDigit].SetText($"{value % 10}");
        staminaTimes[firstDigit + 1].SetText($"{value / 10}");
    }

    void CountToNext()
    {
        if (m_NextRecoveryTime <= 0)
            return;
        m_NextRecoveryTime -= Clock.Passed;
        // Several points may have recovered while the computer was asleep.
        while (m_NextRecoveryTime <= 0)
        {
            m_UpdateStaminaCallback?.Invoke();
            if (m_RecoveryInterval <= 0)
                return;
            m_NextRecoveryTime += m_RecoveryInterval;
        }
    }
}
