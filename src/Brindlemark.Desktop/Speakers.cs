namespace Brindlemark.Desktop;

/// <summary>Makes the mixer's voices heard: one device, and a stream for each voice with its gain and pitch.</summary>
internal sealed class Speakers : IDisposable
{
    private readonly SDL_AudioDeviceID device;
    private readonly List<Playback> playing = [];

    private Speakers(SDL_AudioDeviceID device)
    {
        this.device = device;
        Audio.OnVoiceStarted += Start;
    }

    /// <summary>None where there is no device: the game is then played in silence.</summary>
    public static unsafe Speakers? Open()
    {
        var device = SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)
            ? SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null)
            : 0;
        if (device != 0)
            return new(device);
        Log.Warning($"Speakers(Open): no sound device, going on in silence: {SDL_GetError()}");
        return null;
    }

    public void Pause() => SDL_PauseAudioDevice(device);

    public void Resume() => SDL_ResumeAudioDevice(device);

    public void Update() => playing.RemoveAll(playback => !playback.Update(device));

    public void Dispose()
    {
        Audio.OnVoiceStarted -= Start;
        playing.ForEach(playback => playback.End());
        SDL_CloseAudioDevice(device);
    }

    private void Start(Voice voice)
    {
        var clip = voice.Clip;
        playing.Add(new(voice, clip.IsMade ? Task.FromResult(clip.GetSamples()) : Task.Run(clip.GetSamples)));
    }

    private sealed unsafe class Playback(Voice voice, Task<short[]> making)
    {
        // The stream copies what it is given, so a tune is handed over a few seconds at a time.
        private const int SAMPLES_AHEAD = 4 * SoundClip.SAMPLE_RATE;
        private const int FADE = SoundClip.SAMPLE_RATE / 50;

        private SDL_AudioStream* stream;
        private int samplesGiven;
        private bool isFading;

        /// <summary>Returns whether there is more to play.</summary>
        public bool Update(SDL_AudioDeviceID device)
        {
            if (!making.IsCompleted || (stream is null && voice.IsStopped))
                return !voice.IsStopped;
            var isNew = stream is null;
            if (isNew)
                Open();
            if (voice.IsStopped && !isFading)
                FadeOut(making.Result);
            if (stream is null || !Feed(making.Result))
            {
                End();
                return false;
            }
            SDL_SetAudioStreamGain(stream, voice.Gain);
            SDL_SetAudioStreamFrequencyRatio(stream, Math.Clamp(voice.Source.Pitch, .05f, 8));
            if (isNew && !SDL_BindAudioStream(device, stream))
                End();
            return stream is not null;
        }

        public void End()
        {
            if (stream is not null)
                SDL_DestroyAudioStream(stream);
            stream = null;
        }

        private void Open()
        {
            var format = new SDL_AudioSpec
            {
                format = SDL_AudioFormat.SDL_AUDIO_S16LE, channels = 1, freq = SoundClip.SAMPLE_RATE,
            };
            stream = SDL_CreateAudioStream(&format, &format);
        }

        /// <summary>Leaves a moment of what was to come, dying away: a sound cut off in mid-wave clicks.</summary>
        private void FadeOut(short[] sound)
        {
            SDL_LockAudioStream(stream);
            var next = samplesGiven - SDL_GetAudioStreamQueued(stream) / sizeof(short);
            var rest = sound[next..Math.Min(next + FADE, sound.Length)];
            for (var i = 0; i < rest.Length; i++)
                rest[i] = (short)(rest[i] * (rest.Length - i) / rest.Length);
            SDL_ClearAudioStream(stream);
            fixed (short* first = rest)
                SDL_PutAudioStreamData(stream, (nint)first, rest.Length * sizeof(short));
            SDL_FlushAudioStream(stream);
            SDL_UnlockAudioStream(stream);
            (samplesGiven, isFading) = (sound.Length, true);
        }

        /// <summary>Returns whether the stream has anything left to play.</summary>
        private bool Feed(short[] sound)
        {
            var count = Math.Min(SAMPLES_AHEAD, sound.Length - samplesGiven);
            if (count > 0 && SDL_GetAudioStreamQueued(stream) < SAMPLES_AHEAD * sizeof(short))
            {
                fixed (short* first = &sound[samplesGiven])
                    SDL_PutAudioStreamData(stream, (nint)first, count * sizeof(short));
                samplesGiven += count;
                if (samplesGiven == sound.Length)
                    SDL_FlushAudioStream(stream);
            }
            return SDL_GetAudioStreamQueued(stream) > 0;
        }
    }
}
